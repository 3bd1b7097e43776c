import { StyleSheet } from 'react-native'

/** The rules that a page's server has to send with what it has rendered. Only a browser's style sheet has them. */
export const getServerSideCSS = () =>
  (StyleSheet as unknown as { getSheet(): { textContent: string } }).getSheet().textContent
