import { ContactLensProductType } from '@/api-sdk/fr/contactLenses'

interface Cart {
  items: { type: string; product: { type?: string } }[]
}

/** What a cart still lacks for both eyes. */
export function suggestionsFor({ items }: Cart) {
  const has = (wanted: string) => items.some(({ type }) => type === wanted)
  const missingEyes = [!has('left_eye') && 'left', !has('right_eye') && 'right'].filter(
    (eye) => eye !== false,
  )
  return {
    missingEyes,
    /** Where to look for them: among lenses like those of the other eye. */
    lensType:
      items.find(({ type }) => type !== 'solution')?.product.type ?? ContactLensProductType.ContactLensDaily,
    /** Lenses that are thrown away every evening need none. */
    needsSolution:
      !has('solution') &&
      items.some(({ product }) => product.type !== ContactLensProductType.ContactLensDaily),
  }
}
