/** "69007 Lyon, France". A storefront may leave out each of the three. */
export const townLine = (postalCode?: string | null, city?: string | null, country?: string | null) =>
  [[postalCode, city].filter(Boolean).join(' '), country].filter(Boolean).join(', ')
