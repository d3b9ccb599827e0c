/** @jest-environment jsdom */
import {
  calculateResizedImage,
  GetImageDimensionsFromDiv,
  imageFullScreenZoom,
  imageZoom,
} from './magnifier';

// In the first case 400 / 200 gives a ratio of 2, so 800 is shown as 400 and centred in 600: from
// 100 to 500. The square is 100 wide and centred in the height of 300.
test.each([
  // width and height of the picture, height and width of its box
  [800, 400, 200, 600, [100, 500, 0, 200]],
  [400, 800, 200, 600, [250, 350, 0, 200]],
  [500, 500, 300, 100, [0, 100, 100, 200]],
])('a picture of %p by %p in a box %p high and %p wide', (width, height, boxH, boxW, bounds) => {
  const shown = calculateResizedImage(width, height, boxH, boxW);
  expect([shown.minWidth, shown.maxWidth, shown.minHeight, shown.maxHeight]).toEqual(bounds);
});

// The limits are box height, box width, largest height and largest width. With 150 as the largest
// height the scale drops from 0.75 to 0.375, which makes 800 by 400 into 300 by 150.
test.each([
  [
    [400, 800, 200, 600],
    [100, 200],
  ],
  [
    [800, 400, 200, 600],
    [600, 300],
  ],
  [
    [800, 400, 200],
    [400, 200],
  ],
  [
    [800, 400, 200, 600, 150],
    [300, 150],
  ],
  [
    [800, 400, 200, 600, 150, 100],
    [100, 50],
  ],
] as const)('the sizes %j fit as %j', ([width, height, ...limits], size) => {
  const { maxWidth, maxHeight } = GetImageDimensionsFromDiv(width, height, ...limits);
  expect([maxWidth, maxHeight]).toEqual(size);
});

function addBox(id: string, width: number, height: number): HTMLElement {
  const box = document.body.appendChild(document.createElement('div'));
  box.id = id;
  // jsdom does no layout and reports 0 for these sizes, so they are set by hand.
  Object.defineProperties(box, { offsetWidth: { value: width }, offsetHeight: { value: height } });
  return box;
}

const moveOver = (box: HTMLElement, clientX: number, clientY: number) =>
  box.dispatchEvent(new MouseEvent('mousemove', { clientX, clientY }));

test('the lens follows the pointer and the result shows what lies under it', () => {
  const container = addBox('picture', 400, 200);
  const result = addBox('result', 100, 100);
  const lens = addBox('lens', 50, 50);
  const onMove = jest.fn();
  // The picture fills its box of 400 by 200, and a result twice as large as the lens enlarges it
  // to 800 by 400.
  const stop = imageZoom('picture', 'result', 'lens', 'a.jpg', 400, 800, onMove);
  expect(result.style.backgroundSize).toBe('800px 400px');

  moveOver(container, 200, 100);
  // The lens is centred on the pointer: 200 - 25 = 175 and 100 - 25 = 75. The background moves by
  // twice that, the other way.
  expect([lens.style.left, lens.style.top]).toEqual(['175px', '75px']);
  expect(result.style.backgroundPosition).toBe('-350px -150px');
  moveOver(container, 900, 100);
  // 875 is held at 400 - 50 + 50 = 400.
  expect(lens.style.left).toBe('400px');

  stop();
  moveOver(container, 0, 0);
  expect(onMove).toHaveBeenCalledTimes(2);
});

test('on the full screen the enlarged picture shows its end when the pointer is there', () => {
  // The boxes of the test before are still in the document, so these need other ids.
  const container = addBox('full', 400, 200);
  const result = addBox('enlarged', 0, 0);
  imageFullScreenZoom('full', 'enlarged', 'a.jpg', 400, 800, 1);
  // A factor of 1 is raised to 2, and 900 is held at the picture's end, 200.
  moveOver(container, 400, 900);
  // Twice as large as the picture of 400 by 200.
  expect(result.style.backgroundPosition).toBe('-400px -200px');
});
