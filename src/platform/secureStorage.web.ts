import { onAnyStoredElsewhere } from './otherWindows';
import { remember } from './rememberedStore';
import { storage } from './storage';

/** Browsers have no store of their own for secrets: tokens live in the local storage. */
export const secureStorage = remember(storage);

onAnyStoredElsewhere(secureStorage.forget);
