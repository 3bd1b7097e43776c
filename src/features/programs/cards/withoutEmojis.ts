// Digits are emoji too, but not pictures.
const EMOJI = /\p{Extended_Pictographic}|[\u{1F1E6}-\u{1F1FF}]|[\u{1F3FB}-\u{1F3FF}]|\u200D|\u20E3|\uFE0F/gu

export const withoutEmojis = (text: string) => text.replace(EMOJI, '').trim()
