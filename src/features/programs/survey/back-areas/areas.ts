/** The drawing's own size. It fills the page's width. */
export const SILHOUETTE = { width: 390, height: 460 }

/** The name is what the answer records. The middle is a point of the drawing. */
export const backAreas = [
  { name: 'neck', x: 195, y: 116, width: 64, height: 56 },
  { name: 'left_shoulder', x: 114, y: 168, width: 64, height: 64 },
  { name: 'right_shoulder', x: 276, y: 168, width: 64, height: 64 },
  { name: 'upper_back', x: 195, y: 212, width: 92, height: 84 },
  { name: 'lower_back', x: 195, y: 318, width: 100, height: 76 },
  { name: 'left_hip', x: 134, y: 398, width: 64, height: 64 },
  { name: 'right_hip', x: 256, y: 398, width: 64, height: 64 },
] as const
export type BackPainLocationArea = (typeof backAreas)[number]
