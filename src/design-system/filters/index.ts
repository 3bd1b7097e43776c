export type { Filter } from './FilterPill'
export * from './Filters'
export * from './FilterTag'
