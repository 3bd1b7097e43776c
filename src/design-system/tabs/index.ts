export { TabList, type TabListProps } from './TabList'
export type { Tab } from './TabListItem'
