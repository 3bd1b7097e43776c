export * from './PressArea'
