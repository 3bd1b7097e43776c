/** The line of a path. Lengths are points of its own drawing area. */
export interface PathProperties {
  /** The line for so many places, as SVG path data. */
  serializedPath(itemCount: number): string
  width: number
  /** Without it, the area grows by `heightPerElement` for each place. */
  height?: number
  heightPerElement: number
  /** The most places for which there is room. */
  maxItems: number
  /** Moves a place along the line, in steps from one place to the next. */
  itemOffsets: Readonly<Record<number, number>>
  /** The room round the drawing area. */
  containerPaddingStyle: { paddingHorizontal: number; paddingVertical: number }
}

const CURVES = [
  'M45.7857,6.49497',
  'C153.731,-5.62142 305.736,12.0025 305.736,110.035',
  'C305.736,251.576 66.7139,160.152 34.7708,240.561',
  'C2.82774,320.969 64.5114,415.697 139.412,392.566',
  'C214.313,369.434 304.635,302.795 322.259,364.478',
  'C343.974,440.48 223.125,529.15 171.355,537.962',
  'C119.585,546.774 64.5105,540.716 34.7708,599.094',
  'C13.7654,640.328 11.915,658.724 41.3797,689.416',
  'C81.0329,730.722 138.311,713.098 171.355,696.576',
  'C204.399,680.054 271.59,566.05 305.736,599.094',
  'C339.882,632.139 360.811,790.753 305.736,821.594',
  'C250.661,852.436 215.414,870.06 153.731,873.364',
  'C92.0479,876.669 56.4081,879.466 28.7136,898.698',
  'C-30.7669,940.004 17.6972,1035.28 97.555,1023.17',
  'C155.723,1014.34 289.764,1023.17 289.764,1082.65',
  'C289.764,1123.95 201.905,1114.6 149.5,1163',
  'C84,1223.5 171.355,1280.89 171.355,1325.5',
].join('')

/** Winds over the whole width of a phone. Always as long, so more places stand closer together. */
export const curvyPathProperties: PathProperties = {
  serializedPath: () => CURVES,
  width: 342,
  height: 1326,
  heightPerElement: 150,
  maxItems: 20,
  // The second place would touch the first.
  itemOffsets: { 1: -0.15 },
  containerPaddingStyle: { paddingHorizontal: 56, paddingVertical: 60 },
}

const AMPLITUDE = 10
const MIDDLE = 25
const STEP = 10

/** Half a wave for each place. */
function generateVerticalSineWaveSVGPath(itemCount: number, heightPerElement: number) {
  const frequency = Math.PI / heightPerElement
  const points = [`M${MIDDLE},0`]
  for (let y = 0; y <= itemCount * heightPerElement; y += STEP)
    points.push(`L${AMPLITUDE * Math.sin(frequency * y) + MIDDLE},${y}`)
  return points.join('')
}

const WAVE_HEIGHT = 170

/** Runs straight down in slight waves, for any number of places. */
export const verticalSineWavePathProperties: PathProperties = {
  serializedPath: (itemCount) => generateVerticalSineWaveSVGPath(itemCount, WAVE_HEIGHT),
  width: 100,
  heightPerElement: WAVE_HEIGHT,
  maxItems: Infinity,
  itemOffsets: {},
  containerPaddingStyle: { paddingHorizontal: 40, paddingVertical: 40 },
}
