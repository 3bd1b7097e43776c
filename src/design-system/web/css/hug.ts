/** For `width` in `sx`: no wider than the content, also in a column that stretches its items. React Native knows no such type. */
export const hug = 'fit-content' as 'auto'
