import { Share } from 'react-native';

/** Opens the system's share sheet. Dismissing it is not a failure. */
export async function share(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message });
  return 'offered';
}
