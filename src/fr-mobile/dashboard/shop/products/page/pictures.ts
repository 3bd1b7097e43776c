import type { ShopImage, ShopProduct } from '@/api-sdk/storefront/records'

/** The width of a picture over its height. */
const SHAPE = 125 / 143
/** In a wide window, such as a browser's, the product's name still shows below its picture. */
const HIGHEST = 0.7

/** One size for all pictures, so that each page of the strip is as wide as the window. */
export const pictureSizeIn = (window: { width: number; height: number }) => ({
  width: window.width,
  height: Math.min(window.width / SHAPE, window.height * HIGHEST),
})

/** A variant can have a picture of its own, which the product doesn't list. */
export function picturesOf({ images, variants }: Pick<ShopProduct, 'images' | 'variants'>) {
  const byUrl = new Map<string, ShopImage>()
  for (const image of [...images, ...variants.map((variant) => variant.image)])
    if (!byUrl.has(image.url)) byUrl.set(image.url, image)
  return [...byUrl.values()]
}
