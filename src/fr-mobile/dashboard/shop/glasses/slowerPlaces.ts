/** How the postal codes of islands start where glasses take longer to arrive. */
export const SLOWER_PLACES = '20 971 973 975 972 974 976 977 978 987'.split(' ')
