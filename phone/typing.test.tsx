import {fireEvent, render, screen} from '@testing-library/react-native/pure';
import {useState} from 'react';
import {Platform} from 'react-native';
import {readCurp} from '#/localisation/typedText';
import {TextField} from '#/platform/TextField';

function CurpField() {
  const [curp, setCurp] = useState('');
  return <TextField onChangeText={text => setCurp(readCurp(text))} value={curp} />;
}

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

testOnAndroid(
  'a field for capitals keeps the typed small letters while the user types',
  async () => {
    await render(<CurpField />);
    const field = screen.getByDisplayValue('');
    for (const text of ['r', 'ra', 'ral', 'rala7']) {
      await fireEvent.changeText(field, text);
      expect(field.props.value).toBe(text);
    }
    await fireEvent.changeText(field, 'rala7 ');
    expect(field.props.value).toBe('RALA7');
  },
);
