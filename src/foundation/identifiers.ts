const randomText = () => Math.random().toString(36).slice(2, 10).padEnd(8, '0')

/** Unique, and fit for a file name. It can be guessed: never use it as a secret. */
export const generateStringIdentifier = () => Date.now().toString(36) + randomText() + randomText()
