import { phoneSizes } from '@/platform/phoneSizes'

const CENTIMETRES_PER_INCH = 2.54

/** What has to be drawn for something to measure this much on the screen's glass. */
export function convertImageSizeFromCmToPixel(width: number, height: number) {
  const pointsPerCentimetre = phoneSizes.pointsPerInch() / CENTIMETRES_PER_INCH
  return { width: width * pointsPerCentimetre, height: height * pointsPerCentimetre }
}
