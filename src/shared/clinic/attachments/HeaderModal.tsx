import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Modal, Screen, type IconName } from '@/design-system'
import { useEdgePadding, useIsRouteFocused } from '@/design-system/screen/surroundings'

interface Props {
  visible: boolean
  title: string
  closeIcon?: IconName
  /** A button for the right of the bar. */
  rightItem?: ReactNode
  /** Asked for by the button, Escape or Android's back key. */
  handleDismissal(): void
  children: ReactNode
}

/** A white page over the whole screen. */
export function HeaderModal({
  visible,
  title,
  closeIcon = 'Close',
  rightItem,
  handleDismissal,
  children,
}: Props) {
  // A modal lies above all routes, so it steps aside while its own is covered.
  const isInFront = useIsRouteFocused()
  const padding = useEdgePadding(['bottom'], 0)
  return (
    <Modal
      visible={visible && isInFront}
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title}
      onRequestClose={handleDismissal}
    >
      <Screen.Container backgroundColor="white" onAccessibilityEscape={handleDismissal}>
        <Screen.Nav
          alwaysShowTitle
          title={title}
          leftItem={<Screen.BackButton visual={closeIcon} onPress={handleDismissal} />}
          rightItem={rightItem}
        />
        <ScrollView contentContainerStyle={[{ flexGrow: 1 }, padding]}>{children}</ScrollView>
      </Screen.Container>
    </Modal>
  )
}
