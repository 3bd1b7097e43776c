import { withoutAccents } from '@/foundation/strings'

const asWords = (name?: string | null) =>
  withoutAccents(name ?? '')
    .replace(/['’]/g, '')
    .replace(/([a-z])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4')
    .toLowerCase()
    .split(/[\s!-/:-@]+/)
    .filter(Boolean)
    .join(' ')

export const exampleEmail = (firstName?: string | null, lastName?: string | null) =>
  `${asWords(firstName)}.${asWords(lastName)}@example.com`
