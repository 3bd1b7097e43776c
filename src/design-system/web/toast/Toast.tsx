import { ToastView, type ToastAction, type ToastProps } from '../../toast/Toast'
import { Button } from '../buttons/Button'

const actionButton = ({ label, onPress, onClick }: ToastAction) => (
  <Button size="xs" variant="secondary" onClick={() => (onPress ?? onClick)?.()}>
    {label}
  </Button>
)

export const Toast = (props: ToastProps) => <ToastView {...props} renderAction={actionButton} />
