import { splitGraphemes } from 'unicode-segmenter/grapheme'
import type { DecorProps, IconName } from '@/design-system'

/** Keys are matched as the server writes them, joiners and variation selectors included. */
export const careEmojiToIconMap: Partial<Record<string, IconName>> = {
  '✍': 'BubbleWithDots',
  '🧬': 'BubbleWithDots',
  '❤': 'Heart',
  '🌍': 'World',
  '🌸': 'Lotus',
  '💆': 'Lotus',
  '🥢': 'Lotus',
  '🧘': 'Lotus',
  '🧘\u200d♀\ufe0f': 'Lotus',
  '🍀': 'Leaves',
  '🕉': 'Leaves',
  '🏃': 'Dumbbells',
  '🏊': 'Drop',
  '🏥': 'Hospital',
  '🐣': 'Baby',
  '👶': 'Baby',
  '👀': 'Eye',
  '👁': 'Glasses',
  '👓': 'Glasses',
  '👂': 'Ear',
  '👐': 'Hand',
  '🙌': 'Hand',
  '👟': 'Foot',
  '👣': 'Foot',
  '🦶': 'Foot',
  '🦿': 'Foot',
  '👩\u200d⚕\ufe0f': 'Stethoscope',
  '👩\u200d⚕': 'Stethoscope',
  '🧑\u200d⚕\ufe0f': 'Stethoscope',
  '🤒': 'Stethoscope',
  '😷': 'Stethoscope',
  '🩺': 'Stethoscope',
  '💉': 'Seringe',
  '🦠': 'Seringe',
  '💊': 'Pills',
  '💡': 'LightBulb',
  '📞': 'Phone',
  '📷': 'Camera',
  '🔧': 'Wrench',
  '🔬': 'Microscope',
  '🤕': 'Bandaid',
  '🥘': 'Carrot',
  '😋': 'Carrot',
  '🦷': 'Tooth',
  '😁': 'Tooth',
  '🧠': 'Brain',
  '😐': 'KivoPlimsyNoMouth',
  '😮': 'KivoPlimsyOpenMouth',
  '😴': 'KivoPlimsySleeping',
  '😵\u200d💫': 'Spiral',
  '🚑': 'Ambulance',
  '🚕': 'Driving',
  '🚨': 'AmbulanceSiren',
  '🚭': 'NoSmoking',
  '🛏': 'DoctorBag',
}

/** A care may come with several emoji: the first one counts. */
export function firstEmoji(emoji: string | null | undefined) {
  const [first = ''] = splitGraphemes(emoji ?? '')
  return first
}

export const getIcon = (emoji: string | null | undefined): IconName =>
  careEmojiToIconMap[firstEmoji(emoji)] ?? 'DoctorBag'

export const getDecorProps = (emoji: string): DecorProps => ({
  type: 'icon',
  visual: getIcon(emoji),
  size: 'size32',
})
