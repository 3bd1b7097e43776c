import { Box } from '../box/Box'
import type { ThemeConfig } from '../theme/themeConfig'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextNext, type TextNextProps } from '../typography/TextNext'
import { labelFor } from './browserField'

interface InputTextProps extends TextNextProps {
  density?: ThemeConfig['density']
}

function InputText({ density, ...rest }: InputTextProps) {
  return <TextNext size={useIsCondensed(density) ? '$text100' : '$text200'} {...rest} />
}

export function InputLabelNext({
  required,
  htmlFor,
  children,
  ...rest
}: InputTextProps & { required?: boolean; htmlFor?: string }) {
  return (
    <InputText {...(htmlFor && labelFor(htmlFor))} weight="medium" color="$heading" {...rest}>
      {children}
      {required && (
        <TextNext aria-hidden color="$indigo500">
          {' *'}
        </TextNext>
      )}
    </InputText>
  )
}

export const InputHelpTextNext = (props: InputTextProps) => <InputText color="$caption" {...props} />

export const InputErrorNext = (props: TextNextProps) => <InputText role="alert" color="$red700" {...props} />

export function ErrorBlock(props: TextNextProps) {
  const space = useIsCondensed() ? '$px12' : '$px16'
  return (
    <Box sx={{ width: '100%', padding: space, borderRadius: space, backgroundColor: '$red50' }}>
      <InputErrorNext {...props} />
    </Box>
  )
}
