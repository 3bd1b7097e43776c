/** The square that holds an avatar, or what stands for one. */
export const avatarFrame = (side: number) =>
  ({
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '$grey50',
  }) as const
