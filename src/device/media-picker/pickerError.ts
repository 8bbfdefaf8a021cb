/** Callers tell the reasons apart by their code. */
export const pickerError = (code: 'E_PICKER_CANCELLED' | 'E_PICKER_NO_CAMERA_PERMISSION') =>
  Object.assign(new Error(code), { code });
