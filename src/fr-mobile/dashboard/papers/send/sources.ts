/** Where a picked file comes from. A "picture" is a photo that was on the phone already. */
export const Sources = { Picture: 'picture', Camera: 'camera', Scan: 'scan', Document: 'document' } as const
export type Sources = (typeof Sources)[keyof typeof Sources]
