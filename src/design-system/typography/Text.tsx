import { BaseText, type BaseTextProps } from './BaseText'

export interface TextProps extends Omit<BaseTextProps, 'align'> {
  textAlign?: BaseTextProps['align']
}

export const Text = ({ textAlign, ...rest }: TextProps) => <BaseText align={textAlign} {...rest} />

export const Strong = (props: TextProps) => <Text weight="bold" {...props} />

export const Em = (props: TextProps) => <Text italic {...props} />

export const Strike = ({ sx, ...rest }: TextProps) => (
  <Text {...rest} sx={{ textDecorationLine: 'line-through', ...sx }} />
)

export const Highlight = ({ sx, ...rest }: TextProps) => (
  <Text {...rest} sx={{ backgroundColor: 'fluoYellow', ...sx }} />
)
