import {Input, type InputProps} from '#/components/fields/Input';

type TavuInputV2Props = Omit<InputProps, 'v2' | 'label'> & {inputLabel?: string};

export function TavuInputV2({inputLabel, ...props}: TavuInputV2Props) {
  return <Input label={inputLabel} v2 {...props} />;
}
