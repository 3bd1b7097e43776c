import { MotionView, Text, type MotionStyle } from '@/design-system'
import { useStoredString } from '@/foundation/stored'
import { useT } from '../../../../typed'
import { INPUT_FROM_KEYBOARD_STORAGE_KEY } from '../conversation/contact'

const rising: MotionStyle = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 50 }] } },
  animationDuration: 300,
  animationTimingFunction: [0.3, 1.4, 0.6, 1], // a little too far, and back
}

/** Between the satisfaction buttons and the field. It goes once the member types. */
export function AnotherQuestionHint() {
  const t = useT()
  const [text] = useStoredString(INPUT_FROM_KEYBOARD_STORAGE_KEY)
  return (
    <MotionView
      aria-hidden={Boolean(text)}
      style={{ opacity: text ? 0 : 1, transitionProperty: 'opacity', transitionDuration: 300, ...rising }}
    >
      <Text size="size14" color="grey700" textAlign="center">
        {t('app:automatedAnswer.anotherQuestion')}
      </Text>
    </MotionView>
  )
}
