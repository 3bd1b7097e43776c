/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [] as const
