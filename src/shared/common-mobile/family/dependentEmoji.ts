type Known = string | null | undefined

export function getDependentEmojiFromGenderType(type: Known, gender: Known) {
  if (type === 'child') return '🐱'
  return gender === 'M' ? '👨' : '👩'
}

export const getDependentEmoji = (dependent?: { type: Known; user?: { gender?: Known } | null } | null) =>
  dependent ? getDependentEmojiFromGenderType(dependent.type, dependent.user?.gender) : '👤'
