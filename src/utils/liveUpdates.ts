import { type LiveSubscription, type LiveUpdateHandler, subscribe } from '../platform/liveUpdates';
import type { LiveBidError, LiveBidMessage } from '../types/bid';
import { noteMessage } from './lotNews';
import {
  type LotType,
  mapApiTypesToUser,
  mapLotStatusToTypes,
  type UserLotType,
} from './lotStates';
import { isObject } from './objects';
import { checkForAccountLotType } from './search/lotLists';

export type LiveBidCallback = (message: LiveBidMessage | LiveBidError) => void;

/**
 * The live updates of one lot page, card or row. Each has a helper of its own, so that leaving a
 * page doesn't end the updates of the page beneath it.
 */
export class MQTTHelper {
  private sub?: LiveSubscription;

  /** Opens a subscription over the topics, in place of the one that is still open. */
  subscribe(
    topics: string[],
    callback: LiveBidCallback,
    options?: Pick<LiveUpdateHandler, 'listening' | 'isInSight'>,
  ): void {
    this.unsubscribe();
    this.sub = subscribe(topics, {
      ...options,
      next: (message) => {
        if (!isLiveBidMessage(message)) return;
        noteMessage(message.value);
        callback(message);
      },
      error: callback,
    });
  }

  unsubscribe(): void {
    this.sub?.unsubscribe();
  }
}

function isLiveBidMessage(message: { value: unknown }): message is LiveBidMessage {
  return isObject(message.value) && 'type' in message.value;
}

/** Whether a message changes what the lot page and the account rows show. */
export function whenToUpdateBidFromMQTT(type?: string): boolean {
  switch (type) {
    case 'AUCTION_ENDED':
    case 'BID_UPDATE':
    case 'EXTENDED_BIDDING':
    case 'OUTBID':
    case 'WINNER':
      return true;
    default:
      return false;
  }
}

/**
 * The states that a message alone gives, if any. Nothing in the app calls this: what a message
 * changes is decided in `lot/bidding/bidding.ts`.
 */
export function setMQTTTypeHandler(
  type: string | undefined,
  currentLotType: LotType | undefined,
): { lotType?: LotType; userLotType?: UserLotType } {
  const accountType = checkForAccountLotType(type);
  const messageLotType = mapLotStatusToTypes(type);
  const lotType = messageLotType === 'DEFAULT' ? currentLotType : messageLotType;
  if (!accountType || !lotType) return {};
  return { lotType, userLotType: mapApiTypesToUser(accountType, messageLotType) };
}
