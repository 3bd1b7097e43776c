export interface FloatingImage {
  emoji: string
  size: number
}

export const floatingImages = {
  landing_pacifier: { emoji: '🍼', size: 48 },
  landing_moon: { emoji: '🌙', size: 56 },
  landing_lotus: { emoji: '🪷', size: 80 },
  landing_heart: { emoji: '💖', size: 56 },
  landing_carrot: { emoji: '🥕', size: 128 },
  dumbbell: { emoji: '💪', size: 96 },
} satisfies Record<string, FloatingImage>
