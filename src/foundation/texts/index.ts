export * from './i18n'
export * from './richText'
export * from './useT'
