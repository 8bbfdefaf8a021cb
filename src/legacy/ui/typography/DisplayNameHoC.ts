/** Names a component for the developer tools by its level in the kit: `DisplayNameHoC('Atoms.NavLink')(NavLink)`. */
export const DisplayNameHoC =
  (displayName: string) =>
  <Component extends object>(component: Component): Component => {
    if (!displayName) throw new Error('displayName cannot be undefined');
    return Object.assign(component, { displayName });
  };
