import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { Box } from '../box/Box'
import { Icon } from '../icon/Icon'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { useLingering } from '../motion/useLingering'
import { useReducedMotion } from '../motion/useReducedMotion'
import { PressArea } from '../press/PressArea'
import type { Color } from '../tokens/resolveColor'
import { Text } from '../typography/Text'
import { Frame } from './Frame'

export interface AccordionProps {
  title: ReactNode
  children?: ReactNode
  /** The first state. Later changes of it open or close the panel. */
  isOpen?: boolean
  onToggle?: (isOpen: boolean) => void
  backgroundColor?: Color
}

const SLIDE = 250

export function Accordion({ title, children, isOpen, onToggle, backgroundColor = 'grey50' }: AccordionProps) {
  const [open, setOpen] = useState(isOpen ?? false)
  const [followed, setFollowed] = useState(isOpen)
  if (isOpen !== followed) {
    setFollowed(isOpen)
    if (isOpen !== undefined) setOpen(isOpen)
  }

  function toggle() {
    setOpen(!open)
    onToggle?.(!open)
  }

  return (
    <Frame
      width="100%"
      padding={{ horizontal: 4, vertical: 3 }}
      backgroundColor={backgroundColor}
      borderRadius="size12"
    >
      <PressArea
        aria-expanded={open}
        onPress={toggle}
        sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px8', pressStyle: { opacity: 0.6 } }}
      >
        <Box sx={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>
          {typeof title === 'string' ? (
            <Text weight="medium" sx={{ flexShrink: 1, minWidth: 0 }}>
              {title}
            </Text>
          ) : (
            title
          )}
        </Box>
        <MotionView style={{ transform: [{ rotate: open ? '180deg' : '0deg' }], transitionDuration: SLIDE }}>
          <Icon visual="ArrowDropdown" variant="grey600" size="size16" />
        </MotionView>
      </PressArea>
      <Panel open={open}>{children}</Panel>
    </Frame>
  )
}

/** Opens at once and slides shut. Once shut it keeps its content, out of reach of keyboard and screen reader. */
function Panel({ open, children }: { open: boolean; children: ReactNode }) {
  const [height, setHeight] = useState(0)
  const isShown = useLingering(open, useReducedMotion() ? 0 : SLIDE)
  const shut: MotionStyle = isShown
    ? { height: 0, overflow: 'hidden', animationName: { from: { height } }, animationDuration: SLIDE }
    : { display: 'none' }
  return (
    <MotionView style={!open && shut}>
      <View
        style={{ paddingTop: 12 }}
        onLayout={({ nativeEvent }) => open && setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </MotionView>
  )
}
