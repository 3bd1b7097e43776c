export { useKeepToastsAbove } from './floor'
export { Toast, ToastView, type ToastAction, type ToastProps } from './Toast'
export { ToastContainer } from './ToastContainer'
export { clearToast, dropToasts, hideToast, showToast, type ToastRequest } from './toasts'
