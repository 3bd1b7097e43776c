import { Example } from '../../showcase/Example'
import { requests, toasts } from '../../toast/showcase'
import { Button } from '../buttons/Button'
import { Toast } from './Toast'
import { ToastContainer } from './ToastContainer'
import { showToast } from './toasts'

export default function WebToastShowcase() {
  return (
    <>
      <Example title="Variants">
        {toasts.map((toast) => (
          <Toast key={toast.variant} {...toast} />
        ))}
      </Example>
      <Example title="showToast" row>
        {Object.entries(requests).map(([label, request]) => (
          <Button key={label} size="sm" variant="secondary" onClick={() => showToast(request)}>
            {label}
          </Button>
        ))}
        <ToastContainer />
      </Example>
    </>
  )
}
