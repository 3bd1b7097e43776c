export * from './SearchInputNext'
export * from './TextInputNext'
