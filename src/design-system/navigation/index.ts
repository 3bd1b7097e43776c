export * from './HeaderButton'
export * from './ScreenHeader'
export * from './SectionHeader'
