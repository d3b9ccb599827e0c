import type { Lot } from '../../core/lot';

export interface Showpiece {
  slug: string;
  /** The auction, and its how manieth lot it takes the place of. */
  auction: string;
  number: number;
  /** Minutes until its end. */
  ends?: number;
  changes: Partial<Lot>;
  /** The maximum bid that a rival has placed on it. */
  rivalMaximum?: number;
  /** The maximum bid that the buyer has placed on it. They lead if it is the higher one. */
  buyerMaximum?: number;
  /** A listing that the house never sells at its price. */
  refusesBuyers?: boolean;
  /** Extended bidding is open to everybody, but for lots with this mark. */
  earlierBiddersOnly?: boolean;
}
