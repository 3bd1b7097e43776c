/** "912 345 678", after "+34 " when it is stored so. Any other text stays as it is. */
export function formatSpanishPhoneNumber(number: string) {
  const [, prefix, ...groups] = /^(\+34)?(\d{3})(\d{3})(\d{3})$/.exec(number.replaceAll(' ', '')) ?? []
  return groups.length ? [prefix, ...groups].filter(Boolean).join(' ') : number
}

/** For a call from another country too. Spain's own short numbers stay as they are. */
export const numberFromAnywhere = (number: string) => number.replaceAll(' ', '').replace(/^(?=\d{9}$)/, '+34')
