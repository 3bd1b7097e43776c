type Known = string | null | undefined

const CHILD = '🐱'

export function getDependentEmojiFromGenderType(type: Known, gender: Known) {
  if (type === 'child') return CHILD
  return gender === 'M' ? '👨' : '👩'
}

export const getDependentEmoji = (dependent?: { type: Known; user?: { gender?: Known } | null } | null) =>
  dependent ? getDependentEmojiFromGenderType(dependent.type, dependent.user?.gender) : '👤'

export const getDependentEmojiFromEnrollmentType = (type: Known) => (type === 'child' ? CHILD : '🧑')
