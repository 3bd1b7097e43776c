import { svgPathProperties } from 'svg-path-properties'
import type { PathProperties } from './shapes'

export interface Point {
  x: number
  y: number
}

/** Measuring a line takes long, and there are few of them. */
const measured = new Map<string, InstanceType<typeof svgPathProperties>>()

export function measurePath(serializedPath: string) {
  const line = measured.get(serializedPath) ?? new svgPathProperties(serializedPath)
  measured.set(serializedPath, line)
  return line
}

/** Where a place is, in the drawing area. The places stand at equal steps along the line, and a lone one at its start. */
export function getProgressPathPositionForIndex(
  itemCount: number,
  index: number,
  { serializedPath, itemOffsets }: PathProperties,
): Point {
  const line = measurePath(serializedPath(itemCount))
  const fraction = itemCount > 1 ? (index + (itemOffsets[index] ?? 0)) / (itemCount - 1) : 0
  const { x, y } = line.getPointAtLength(fraction * line.getTotalLength())
  return { x, y }
}

/** The drawing with the room round it, and how far that shrinks to fit into a window. */
export function getProgressPathBox(
  itemCount: number,
  { width, height, heightPerElement, containerPaddingStyle }: PathProperties,
  windowWidth = Infinity,
) {
  const { paddingHorizontal, paddingVertical } = containerPaddingStyle
  const drawingHeight = height ?? heightPerElement * itemCount
  const boxWidth = width + 2 * paddingHorizontal
  return {
    drawingHeight,
    boxWidth,
    boxHeight: drawingHeight + 2 * paddingVertical,
    scale: Math.min(windowWidth / boxWidth, 1),
  }
}

/** How far below the top of the whole drawing a place lies on the screen, for a page that scrolls there. */
export function getProgressPathOffsetForIndex(
  itemCount: number,
  index: number,
  properties: PathProperties,
  windowWidth?: number,
) {
  const { y } = getProgressPathPositionForIndex(itemCount, index, properties)
  const { scale } = getProgressPathBox(itemCount, properties, windowWidth)
  return (properties.containerPaddingStyle.paddingVertical + y) * scale
}
