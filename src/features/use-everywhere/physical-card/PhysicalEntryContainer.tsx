import {Input} from '#/components/fields/Input';
import {readableBlue} from '#/components/text/readableColor';

type PhysicalEntryContainerProps = {
  title: string;
  value: string;
  placeHolder: string;
  secureTextEntry?: boolean;
  error?: string;
  completed: boolean;
  onUpdate: (text: string) => void;
};

/** A field for the number or the PIN of the physical card. */
export const PhysicalEntryContainer = ({
  title,
  placeHolder,
  completed,
  onUpdate,
  ...field
}: PhysicalEntryContainerProps) => (
  <Input
    {...field}
    autoComplete="off"
    inputMode="numeric"
    label={title}
    onChangeText={onUpdate}
    placeholder={placeHolder}
    style={completed && {borderColor: readableBlue}}
    v2
  />
);
