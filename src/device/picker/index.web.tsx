/*
 * Draws the two kinds of phone picker in the browser: an open list for the iPhone variant, else a
 * single line that opens a dialog. Which one is used is settled once, when the module loads. Both
 * show the `value` they are given and keep no choice themselves, so the parent must pass the new
 * one back after `onChange`.
 */
import type { CSSProperties } from 'react';
import { build } from '@/device/build';
import { askInDialog } from '../browser/askInDialog';
import type { Picker as Contract } from './types';

export const pickerIsWheel = build.target === 'ios';

const style: CSSProperties = {
  background: 'none',
  border: 0,
  boxSizing: 'border-box',
  font: '16px lato-regular, System',
  width: '100%',
};

/**
 * A `size` above 1 makes the browser show an open list instead of a drop-down.
 */
const Wheel: Contract = ({ color, disabled, label, onChange, options, value }) => (
  <select
    aria-label={label}
    disabled={disabled}
    onChange={({ target }) => onChange(target.value)}
    size={5}
    style={{ ...style, color, textAlign: 'center' }}
    value={value}
  >
    {options.map((option) => (
      <option key={option.value} style={{ padding: 8 }} value={option.value}>
        {option.label}
      </option>
    ))}
  </select>
);

const arrow = '▾';

/** A browser's own list would keep silent about the choice that it shows already. */
const Line: Contract = ({ color, disabled, label, onChange, options, value }) => {
  // Undefined if no option has this value; the line is then empty, and the spoken name is the
  // label alone.
  const chosen = options.find((option) => option.value === value)?.label;
  const ask = async () => {
    // Without an answer the index becomes -1, which finds no option, so nothing is told. `??` lets
    // index 0, the first option, through.
    const option = options[(await askInDialog({ isSheet: true, labels: options.map((each) => each.label) })) ?? -1];
    // Also told when the present option is chosen again.
    if (option) onChange(option.value);
  };
  return (
    <button
      aria-haspopup="dialog"
      aria-label={[label, chosen].filter(Boolean).join(', ')}
      disabled={disabled}
      onClick={ask}
      style={{
        ...style,
        color,
        display: 'flex',
        justifyContent: 'space-between',
        padding: '0 12px',
        lineHeight: '50px',
      }}
      type="button"
    >
      <span style={{ overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' }}>{chosen}</span>
      <span aria-hidden>{arrow}</span>
    </button>
  );
};

export const Picker = pickerIsWheel ? Wheel : Line;
