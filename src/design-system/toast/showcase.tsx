import { Box } from '../box/Box'
import { Button } from '../buttons/Button'
import { Example } from '../showcase/Example'
import { Toast, type ToastProps } from './Toast'
import { ToastContainer } from './ToastContainer'
import { showToast, type ToastRequest } from './toasts'

const retry = { label: 'Try again' }

export const toasts: ToastProps[] = [
  { variant: 'positive', message: 'Address saved' },
  { variant: 'informative', message: 'Number copied' },
  { variant: 'loading', message: 'Sending…' },
  { variant: 'negative', message: 'Your photo hasn’t been sent. It’s saved on this device.', action: retry },
]

export const requests: Record<string, ToastRequest> = {
  'At the bottom': { variant: 'positive', message: 'Address saved' },
  'At the top': { variant: 'negative', message: 'The two codes differ', position: 'top' },
  'Until it is hidden': { variant: 'negative', message: 'You’re offline', action: retry, duration: null },
}

export default function ToastShowcase() {
  return (
    <>
      <Example title="Variants">
        {toasts.map((toast) => (
          <Toast key={toast.variant} {...toast} />
        ))}
      </Example>
      <Example title="showToast" row>
        {Object.entries(requests).map(([label, request]) => (
          <Button key={label} size="sm" variant="secondary" onPress={() => showToast(request)}>
            {label}
          </Button>
        ))}
        <Box sx={{ width: '100%', height: 200, borderRadius: '$px16', backgroundColor: 'grey50' }}>
          <ToastContainer />
        </Box>
      </Example>
    </>
  )
}
