import { use, useRef } from 'react'
import type { View, ViewProps } from 'react-native'
import { Box } from '../box/Box'
import type { Color } from '../tokens/resolveColor'
import { ScreenContext, useNewScreenContext } from './ScreenContext'
import { useIsRouteFocused } from './surroundings'
import { useFocusOnArrival } from './useFocusOnArrival'

export interface ContainerProps extends ViewProps {
  backgroundColor?: Color
  /** Without it the container is as high as its content, as in a sheet. */
  fullscreen?: boolean
  /** The screen's list is drawn bottom-up, as in a chat. */
  inverted?: boolean
}

export function Container({ backgroundColor, fullscreen = true, inverted = false, ...rest }: ContainerProps) {
  const view = useRef<View>(null)
  const isOutermost = use(ScreenContext) === null
  const context = useNewScreenContext(fullscreen, inverted)
  useFocusOnArrival(view, useIsRouteFocused() && fullscreen)
  return (
    <ScreenContext value={context}>
      <Box
        role={fullscreen && isOutermost ? 'main' : undefined}
        {...rest}
        ref={view}
        sx={{ backgroundColor, ...(fullscreen && { flex: 1 }) }}
      />
    </ScreenContext>
  )
}
