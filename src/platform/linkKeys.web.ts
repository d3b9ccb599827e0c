/**
 * Lets Enter follow every link. Browsers do that for anchors with an address only, and ours have
 * none, since that would load the app anew.
 */
export function followLinksByKeyboard(): void {
  window.addEventListener(
    'keydown',
    (event) => {
      const { key, target } = event;
      const isLink = target instanceof HTMLElement && target.matches('[role="link"]:not([href])');
      if (key !== 'Enter' || !isLink) return;
      // Otherwise it would also press whatever has the focus after the link.
      event.preventDefault();
      target.click();
    },
    // Pressable views keep their keys from going further up.
    { capture: true },
  );
}
