// Runs in the page before the app: notes the components that React draws again, in the way in
// which React's own developer tools find them.
(() => {
  const PERFORMED_WORK = 1;
  const COMPONENT_TAGS = new Set([0, 1, 11, 14, 15]);
  const drawn = new Set();

  function visit(next) {
    const previous = next.alternate;
    if (COMPONENT_TAGS.has(next.tag) && next.flags & PERFORMED_WORK) {
      // React keeps two records of a component and changes between them.
      if (!previous || !drawn.has(previous)) drawn.add(next);
    }
    // A subtree that React left alone is the same object as before.
    if (previous && previous.child === next.child) return;
    for (let child = next.child; child; child = child.sibling) visit(child);
  }

  /** The element on the page that a component draws, or the one that it stands in. */
  function elementOf(fiber) {
    let at = fiber;
    while (at && !(at.stateNode instanceof Element)) at = at.child;
    for (at ??= fiber; at && !(at.stateNode instanceof Element); ) at = at.return;
    return at?.stateNode;
  }

  window.redraws = {
    forget: () => drawn.clear(),
    /** How many were drawn again, and how many of them stand outside of what the selector finds. */
    count(selector) {
      const outside = [...drawn].filter((fiber) => !elementOf(fiber)?.closest(selector));
      return { all: drawn.size, outside: outside.length };
    },
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberUnmount: () => undefined,
    onCommitFiberRoot: (_id, { current }) => visit(current),
  };
})();
