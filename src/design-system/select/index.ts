export * from './SelectNext'
export type { SelectNextOption } from './selectOptions'
