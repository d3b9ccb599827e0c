import { checkForDom } from './browser';

/** Where a picture stands in the box that shows it, and how much smaller it is shown. */
export interface ShownPicture {
  minWidth: number;
  maxWidth: number;
  minHeight: number;
  maxHeight: number;
  imgRatio: number;
}

/** The bounds of a picture in its box: as high as the box and centred; a square one fits inside. */
export function calculateResizedImage(
  naturalWidth: number,
  naturalHeight: number,
  boxHeight: number,
  boxWidth: number,
): ShownPicture {
  if (naturalWidth === naturalHeight) {
    const minHeight = Math.max((boxHeight - boxWidth) / 2, 0);
    const minWidth = Math.max((boxWidth - boxHeight) / 2, 0);
    return {
      minWidth,
      maxWidth: minWidth + Math.min(boxWidth, boxHeight),
      minHeight,
      maxHeight: minHeight + boxWidth,
      imgRatio: naturalWidth / boxWidth,
    };
  }
  const imgRatio = naturalHeight / boxHeight;
  const shownWidth = naturalWidth / imgRatio;
  const minWidth = (boxWidth - shownWidth) / 2;
  return {
    minWidth,
    maxWidth: minWidth + shownWidth,
    minHeight: 0,
    maxHeight: boxHeight,
    imgRatio,
  };
}

/** A picture fitted into a box without changing its shape, and never beyond the largest size. */
export function GetImageDimensionsFromDiv(
  width: number,
  height: number,
  boxHeight?: number,
  boxWidth?: number,
  largestHeight = Number.POSITIVE_INFINITY,
  largestWidth = Number.POSITIVE_INFINITY,
): ShownPicture {
  const byHeight = boxHeight !== undefined && (boxWidth === undefined || height >= width);
  const fitted = byHeight ? boxHeight / height : (boxWidth ?? width) / width;
  const scale = Math.min(fitted, largestHeight / height, largestWidth / width);
  return {
    minWidth: 0,
    maxWidth: width * scale,
    minHeight: 0,
    maxHeight: height * scale,
    imgRatio: 1 / scale,
  };
}

/**
 * Moves a lens over a picture and shows what lies under it enlarged in a result box. Returns how
 * to stop.
 */
export function imageZoom(
  containerId: string,
  resultId: string,
  lensId: string,
  imageUrl: string,
  imageHeight: number,
  imageWidth: number,
  onMove?: () => void,
): () => void {
  const [container, result, lens] = findElements(containerId, resultId, lensId);
  if (!container || !result || !lens) return () => undefined;

  const picture = calculateResizedImage(
    imageWidth,
    imageHeight,
    container.offsetHeight,
    container.offsetWidth,
  );
  const factorX = toZoomFactor(result.offsetWidth / lens.offsetWidth);
  const factorY = toZoomFactor(result.offsetHeight / lens.offsetHeight);
  setEnlargedPicture(result, imageUrl, picture, factorX, factorY);

  return followPointer(container, (pointerX, pointerY) => {
    // The lens may stand out by half the result box, or the picture's edges couldn't be centred.
    const x = clamp(
      pointerX - lens.offsetWidth / 2,
      picture.minWidth - result.offsetWidth / 2,
      picture.maxWidth - lens.offsetWidth + result.offsetWidth / 2,
    );
    const y = clamp(
      pointerY - lens.offsetHeight / 2,
      picture.minHeight - result.offsetHeight / 2,
      picture.maxHeight - lens.offsetHeight + result.offsetHeight / 2,
    );
    lens.style.left = `${x}px`;
    lens.style.top = `${y}px`;
    const left = (picture.minWidth - x) * factorX;
    const top = (picture.minHeight - y) * factorY;
    result.style.backgroundPosition = `${left}px ${top}px`;
    onMove?.();
  });
}

/** Covers a picture with its enlarged self, which follows the pointer. Returns how to stop. */
export function imageFullScreenZoom(
  containerId: string,
  resultId: string,
  imageUrl: string,
  imageHeight: number,
  imageWidth: number,
  zoomFactor: number,
): () => void {
  const [container, result] = findElements(containerId, resultId);
  if (!container || !result) return () => undefined;

  const picture = calculateResizedImage(
    imageWidth,
    imageHeight,
    container.offsetHeight,
    container.offsetWidth,
  );
  const factor = toZoomFactor(zoomFactor);
  setEnlargedPicture(result, imageUrl, picture, factor, factor);
  result.style.left = `${picture.minWidth}px`;
  result.style.top = `${picture.minHeight}px`;
  result.style.width = `${picture.maxWidth - picture.minWidth}px`;
  result.style.height = `${picture.maxHeight - picture.minHeight}px`;

  return followPointer(container, (pointerX, pointerY) => {
    const x = clamp(pointerX, picture.minWidth, picture.maxWidth) - picture.minWidth;
    const y = clamp(pointerY, picture.minHeight, picture.maxHeight) - picture.minHeight;
    result.style.backgroundPosition = `${x * (1 - factor)}px ${y * (1 - factor)}px`;
  });
}

function findElements(...ids: string[]): (HTMLElement | null)[] {
  return checkForDom() ? ids.map((id) => document.getElementById(id)) : [];
}

/** A lens as large as its result would enlarge nothing. */
function toZoomFactor(factor: number): number {
  return factor === 1 ? 2 : factor;
}

function clamp(value: number, min: number, max: number): number {
  return Math.min(Math.max(value, min), max);
}

function setEnlargedPicture(
  box: HTMLElement,
  imageUrl: string,
  { minWidth, maxWidth, minHeight, maxHeight }: ShownPicture,
  factorX: number,
  factorY: number,
): void {
  const size = [(maxWidth - minWidth) * factorX, (maxHeight - minHeight) * factorY];
  box.style.backgroundImage = `url(${JSON.stringify(imageUrl)})`;
  box.style.backgroundSize = `${size[0]}px ${size[1]}px`;
}

/** Tells where mouse or finger are over an element. Returns how to stop. */
function followPointer(
  element: HTMLElement,
  onPointer: (x: number, y: number) => void,
): () => void {
  const onEvent = (event: MouseEvent | TouchEvent) => {
    event.preventDefault();
    const pointer = 'touches' in event ? event.touches[0] : event;
    if (!pointer) return;
    const { clientX, clientY } = pointer;
    const { left, top } = element.getBoundingClientRect();
    onPointer(clientX - left, clientY - top);
  };
  element.addEventListener('mousemove', onEvent);
  element.addEventListener('touchmove', onEvent);
  return () => {
    element.removeEventListener('mousemove', onEvent);
    element.removeEventListener('touchmove', onEvent);
  };
}
