/** "912 345 678", after "+34 " when it is stored so. Any other text stays as it is. */
export function formatSpanishPhoneNumber(number: string) {
  const [, prefix, ...groups] = /^(\+34)?(\d{3})(\d{3})(\d{3})$/.exec(number.replaceAll(' ', '')) ?? []
  return groups.length ? [prefix, ...groups].filter(Boolean).join(' ') : number
}
