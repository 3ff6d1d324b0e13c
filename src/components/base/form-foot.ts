import { createContext, useContext } from 'react';

interface FormFoot {
  height: number;
  setHeight: (height: number) => void;
}

/** In a form that its foot stays in sight of: on the keyboard it covers what is behind it. */
export const FormFootContext = createContext<FormFoot | undefined>(undefined);
export const useFormFoot = () => useContext(FormFootContext);
