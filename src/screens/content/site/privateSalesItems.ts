/**
 * Holds the fixed content for the page of private sales as a plain array, with no loading and no
 * logic. The position in the array is the position on the page, so moving an entry moves the
 * piece. Prices are bare numbers without a sign or grouping: 1_250_000 is simply 1250000, and the
 * underscores exist only in the source. Where horizontal is left out it is undefined, which counts
 * as not wider than high; only four of the entries set it.
 */
export interface ShowcasePiece {
  /** A file of the picture host. */
  image: string;
  /**
   * Year, condition and signature have no fields of their own, so a change to one of them is an
   * edit of this text.
   */
  title: string;
  /** Estimated, in US dollars. */
  price: number;
  /** The picture is wider than high. */
  horizontal?: boolean;
}

/** What the page of private sales shows, in this order. */
export const showcasePieces: ShowcasePiece[] = [
  {
    image: 'championship-ticket.jpg',
    title: '1958 championship game full ticket, Arbor 9',
    price: 185_000,
    horizontal: true,
  },
  {
    image: 'vintage-rookie.jpg',
    title: '1952 Topflight Eamon Calloway rookie, Arbor 8',
    price: 1_250_000,
  },
  {
    image: 'game-ball.jpg',
    title: 'Ball of the 500th home run, signed by Dex Harrowgate',
    price: 640_000,
    horizontal: true,
  },
  {
    image: 'first-issue.jpg',
    title: 'The Astral Warden #1, 1941, TrueGrade 8.5',
    price: 2_100_000,
  },
  {
    image: 'sealed-boxes.jpg',
    title: '1986 basketball cards, sealed hobby box',
    price: 325_000,
    horizontal: true,
  },
  {
    image: 'worn-jersey.jpg',
    title: 'Jersey of Marlon Tidewell from his last final, photo-matched',
    price: 890_000,
  },
  {
    image: 'modern-rookie.jpg',
    title: '2003 Topflight Chromium Isaiah Brightwater rookie, Beacon 10',
    price: 420_000,
  },
  {
    image: 'fight-gloves.jpg',
    title: 'Gloves of Otis Granger from the fight of 1964',
    price: 275_000,
    horizontal: true,
  },
  {
    image: 'creature-card.jpg',
    title: '1999 first edition Emberdrake, Arbor 10',
    price: 310_000,
  },
  {
    image: 'concert-poster.jpg',
    title: 'Poster of the farewell concert of 1970, signed by the band',
    price: 96_000,
  },
  {
    image: 'hockey-rookie.jpg',
    title: '1979 Topflight Anders Lindqvist rookie, TrueGrade 9',
    price: 540_000,
  },
  {
    image: 'sealed-game.jpg',
    title: 'Quest of the Crystal Keep, 1985, sealed, TrueGrade 9.4',
    price: 130_000,
  },
];
