/** An insurance number: "40 512 345 601". */
export const prettifyCardNumber = (number: string) =>
  [number.slice(0, 2), ...(number.slice(2).match(/.{1,3}/g) ?? [])].join(' ')

export const displayCardNumber = (pan = '') => pan.replace(/\d{4}/g, '$& ').trim()

export const displayCardPassword = (password = '') => password.replace(/\d{3}/g, '$& ').trim()

export const displayExpirationDate = (expiration?: { month: string; year: string }) =>
  expiration ? `${expiration.month}/${expiration.year.slice(2)}` : ''
