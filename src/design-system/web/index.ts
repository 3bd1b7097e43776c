// What web pages have beside `@/design-system`. 28 names stand for other components there, so import each by its index.
export { cssUtils } from './css/cssUtils'
export { Frame, type FrameProps } from './layout/Frame'
export { Col, Row, Spacer } from './layout/grid'
export { ScreenWrapper } from './layout/ScreenWrapper'
export { useResponsiveBreakpoints } from './layout/useResponsiveBreakpoints'
