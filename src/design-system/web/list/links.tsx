/*
 * The app's link, taking its press handler as onClick instead of onPress.
 */
import { A as AppLink, type AProps as AppLinkProps } from '../../typography/A'

export interface AProps extends Omit<AppLinkProps, 'onPress'> {
  onClick?: AppLinkProps['onPress']
}

export const A = ({ onClick, ...rest }: AProps) => <AppLink {...rest} onPress={onClick} />
