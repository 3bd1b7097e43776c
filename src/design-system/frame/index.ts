export * from './Accordion'
export * from './Collapsible'
export * from './Frame'
