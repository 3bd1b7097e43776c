import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'

/** Boxes and bottles, as the cart's icon and its own page both tell. */
export const countProducts = ({ items }: Pick<ContactLensCart, 'items'>) =>
  items.reduce((sum, { quantity }) => sum + quantity, 0)
