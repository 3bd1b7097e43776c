/*
 * Checks `placeTooltip` in a window 390 wide, with a trigger of 20 × 20 and a bubble of 200 × 32.
 */
import { placeTooltip } from './TooltipBubble'

test.each([
  ['centred above', { x: 190, y: 400 }, { left: 100, top: 360 }],
  ['below, at the top of the window', { x: 190, y: 10 }, { left: 100, top: 38 }],
  ['inside the left edge', { x: 16, y: 400 }, { left: 8, top: 360 }],
  ['inside the right edge', { x: 360, y: 400 }, { left: 182, top: 360 }],
])('the tooltip lies %s, its arrow on the trigger', (_, at, expected) => {
  const { bubble, arrow } = placeTooltip({ ...at, width: 20, height: 20 }, { width: 200, height: 32 }, 390)
  expect(bubble).toEqual(expected)
  // 6 is half the arrow and 10 half the trigger, so their middles must meet even where the bubble
  // is pushed sideways.
  expect(bubble.left + arrow.left + 6).toBe(at.x + 10)
})
