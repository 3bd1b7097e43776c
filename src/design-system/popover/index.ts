export * from './Popover'
export * from './TooltipNext'
